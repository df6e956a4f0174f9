/*
 * Samples of the search field: an empty one, and one that holds its text in state, so that typing
 * and clearing work.
 */
import { useState } from "react";
import { assets } from "../../assets";
import { Search } from ".";

const ControlledSearch = () => {
  const [search, setSearch] = useState("Yoga");
  return <Search onChangeSearch={setSearch} prependIcon={assets.search} search={search} />;
};

export const isFullWidth = true;

export const states = {
  empty: <Search placeholderText="Search venues" />,
  "with a text and a picture": <ControlledSearch />,
};
