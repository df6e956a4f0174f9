import java.io.File
import java.nio.ByteBuffer
import video.api.rtmpdroid.Rtmp

/**
 * Sends a video file to an RTMP server in real time, like a phone during a broadcast. The arguments are:
 * - the path of an FLV file
 * - the URL of the stream
 * - optionally, the timestamp at which the stream starts, in milliseconds
 */
fun main(arguments: Array<String>) {
    val film = File(arguments[0]).readBytes()
    val firstTime = arguments.getOrElse(2) { "0" }.toInt()
    val stream = Rtmp()
    stream.connect(arguments[1])
    stream.connectStream()
    val start = System.currentTimeMillis()
    var position = 13
    while (position < film.size) {
        val size = ByteBuffer.wrap(film).getInt(position) and 0xFFFFFF
        val tag = ByteBuffer.wrap(film.copyOfRange(position, position + size + 15))
        val time = tag.getInt(4).rotateRight(8)
        tag.putInt(4, (time + firstTime).rotateLeft(8))
        Thread.sleep(maxOf(0, start + time - System.currentTimeMillis()))
        stream.write(tag)
        position += size + 15
    }
    stream.close()
}
