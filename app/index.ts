import "./src/start";
