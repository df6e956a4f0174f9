package video.api.rtmpdroid

import java.io.*
import java.net.*
import java.nio.ByteBuffer
import java.util.concurrent.LinkedBlockingQueue
import java.util.concurrent.ThreadPoolExecutor
import java.util.concurrent.TimeUnit
import javax.net.ssl.SSLException
import javax.net.ssl.SSLSocket
import javax.net.ssl.SSLSocketFactory
import kotlin.concurrent.thread
import kotlin.random.Random

/** Seconds that the server may take to respond, or to accept more of the stream. */
private const val SERVER_TIMEOUT_SECONDS = 15
private const val NO_RESPONSE_MESSAGE = "The server hasn’t responded for $SERVER_TIMEOUT_SECONDS seconds"
private const val NO_PROGRESS_MESSAGE = "The server hasn’t accepted any data for $SERVER_TIMEOUT_SECONDS seconds"

/**
 * Seconds until the connection is closed if the app sends nothing. This is needed because the broadcast
 * library doesn't close the connection when the camera view unmounts.
 */
private const val APP_TIMEOUT_SECONDS = 30
private const val NO_DATA_MESSAGE = "The app has sent nothing for $APP_TIMEOUT_SECONDS seconds"

/**
 * Maximum number of seconds that [Rtmp.close] waits for the server to receive the rest of the stream.
 * Meanwhile, the app can't start another stream.
 */
private const val CLOSE_TIMEOUT_SECONDS = 1L

/**
 * Number of queued FLV tags at which video frames are dropped, because the connection is too slow. An FLV tag
 * is a small piece of audio or video. 70 tags are about one second of the stream.
 */
private const val VIDEO_DROP_THRESHOLD = 70

/**
 * Maximum length of the queue, in FLV tags. The queue only gets this long if the connection is too slow even
 * for the audio.
 */
private const val MAX_QUEUED_TAGS = 700

/**
 * Size of the socket's send buffer in bytes. The default buffer is much larger. A slow connection would seem
 * dead while it sends that much.
 */
private const val SEND_BUFFER_SIZE = 200_000

private val STREAM_URL = Regex("(rtmps?)://([^/:]+)(?::([0-9]+))?/(.+)/([^/]+)")
private const val FIRST_CHUNK_SIZE = 128
private const val CHUNK_SIZE = 4096

/**
 * Placeholder for a timestamp that is too large for the message header. The real timestamp then follows the
 * header.
 */
private const val EXTENDED_TIMESTAMP = 0xFFFFFF

// Message types. Audio and video have the same numbers as in FLV.
private const val SET_CHUNK_SIZE = 1
private const val ABORT = 2
private const val ACKNOWLEDGEMENT = 3
private const val USER_CONTROL = 4
private const val WINDOW_ACK_SIZE = 5
private const val VIDEO = 9
private const val METADATA = 18
private const val COMMAND = 20

private const val PING = 6
private const val PONG = 7

/**
 * Sends a live stream to an RTMP server. StreamPack, the broadcast library for Android, calls this class.
 *
 * This class replaces the one of the same name in the library `rtmpdroid`. Google Play rejects apps with that
 * library, because its native code only supports memory pages of 4 KB. StreamPack no longer needs `rtmpdroid`
 * from version 3.1 on. Remove this class once `android-live-stream` uses that version.
 *
 * Use this class from one thread at a time. There is one exception: another thread may call [close] while
 * [connect] is waiting. Every error ends the connection. Error messages are written for the user.
 */
class Rtmp(enableWrite: Boolean = true) {
    init {
        require(enableWrite) { "This class only sends streams" }
    }

    /**
     * Names of newer video codecs. This class ignores them, because the app sends H.264, which every server
     * accepts.
     */
    var supportedVideoCodecs: List<String> = emptyList()

    /** The TCP socket. Closing it ends all pending reads and writes, even if the connection uses TLS. */
    private val tcpSocket = Socket().apply { sendBufferSize = SEND_BUFFER_SIZE }

    /** The connection to the server: the TCP socket, or a TLS socket on top of it. */
    private var connection: Socket? = null

    private val responses = LinkedBlockingQueue<Command>()
    private val handshakeDone = Command("")
    private val connectionEnded = Command("")

    /**
     * Lock that lets only one thread send at a time. Don't lock the socket itself, because other threads have
     * to be able to close it.
     */
    private val sendLock = Any()
    private var chunkSize = FIRST_CHUNK_SIZE
    private var lastCommandId = 0
    private var streamKey = ""

    /** The id that the server has given to the stream. Null until the server accepts the stream. */
    private var streamId: Int? = null

    @Volatile
    private var deadline = Deadline(SERVER_TIMEOUT_SECONDS, NO_RESPONSE_MESSAGE)

    /**
     * Whether video frames are being dropped because the connection is too slow. The audio continues. The
     * video resumes at the next key frame, which doesn't depend on earlier frames.
     */
    private var isBehind = false

    /**
     * Background thread that sends the queued tags. If [write] sent them itself, a slow network would block
     * the app's main thread.
     */
    private val sender = ThreadPoolExecutor(
        1, 1, 0, TimeUnit.SECONDS, LinkedBlockingQueue(MAX_QUEUED_TAGS), ThreadPoolExecutor.DiscardPolicy(),
    )

    /** The reason why the connection has ended. Null until then. */
    @Volatile
    private var endReason: String? = null

    /**
     * Connects to the server and starts the stream. The URL may be followed by options, each after a space.
     */
    fun connect(url: String) {
        val parts = url.split(" ")
        val match = requireNotNull(STREAM_URL.matchEntire(parts[0])) { "This isn’t the URL of a live stream" }
        val (scheme, host, port, app, key) = match.destructured
        val version = parts.firstOrNull { it.startsWith("flashver=") }?.substringAfter("=")?.replace("\\20", " ")
        streamKey = key
        runWithTimeout(NO_RESPONSE_MESSAGE) {
            thread(name = "RTMP deadlines", isDaemon = true) { watchDeadline() }
            // Connect in a separate thread, because a DNS lookup can't be interrupted. This function can then
            // give up after the timeout.
            thread(name = "RTMP", isDaemon = true) {
                receiveMessages { openSocket(host, port.toIntOrNull(), scheme == "rtmps") }
            }
            awaitCommand { it === handshakeDone }
            val server = parts[0].substringBeforeLast("/")
            callServer("connect", mapOf("app" to app, "type" to "nonprivate", "flashVer" to version, "tcUrl" to server))
            send(SET_CHUNK_SIZE, encode { writeInt(CHUNK_SIZE) })
            chunkSize = CHUNK_SIZE
        }
        runWithTimeout(NO_RESPONSE_MESSAGE) { publish() }
    }

    /**
     * Checks that the server has accepted the stream. [connect] has already started the stream, because
     * StreamPack reports success as soon as [connect] returns.
     */
    fun connectStream() {
        runWithTimeout(NO_RESPONSE_MESSAGE) { getStreamId() }
    }

    private fun publish() {
        // Some servers expect these commands before the stream is created. Others reject them, which doesn't
        // matter.
        sendCommand("releaseStream", null, streamKey)
        sendCommand("FCPublish", null, streamKey)
        val newStreamId = callServer("createStream", null).values.lastOrNull() as? Double
            ?: throw IOException("The server didn’t create a stream")
        sendCommand("publish", null, streamKey, "live", streamId = newStreamId.toInt())
        awaitCommand { it.name == "onStatus" }
        streamId = newStreamId.toInt()
    }

    /**
     * Queues one FLV tag for sending. The buffer contains the tag, followed by 4 bytes with the tag's size.
     */
    fun write(buffer: ByteBuffer): Int {
        val length = buffer.remaining()
        val typeAndSize = buffer.getInt()
        val type = typeAndSize ushr 24
        endReason?.let {
            // Don't throw the error for a video frame, but for the next audio tag. Otherwise, StreamPack would
            // stop emptying the video encoder, and closing the camera could wait for the encoder forever.
            if (type == VIDEO) return length
            throw IOException(it)
        }
        val streamId = getStreamId()
        val data = ByteArray(typeAndSize and 0xFFFFFF)
        if (length != data.size + 15) throw IOException("This FLV tag is incomplete")
        // FLV stores the highest byte of a timestamp last.
        val time = buffer.getInt().rotateRight(8)
        repeat(3) { buffer.get() }
        buffer.get(data)
        buffer.getInt()
        val body = if (type == METADATA) encode { writeValue("@setDataFrame") } + data else data
        if (type == VIDEO) {
            val isKeyFrame = data.isNotEmpty() && data[0].toInt() shr 4 == 1
            isBehind = sender.queue.size >= VIDEO_DROP_THRESHOLD || (isBehind && !isKeyFrame)
            if (isBehind) return length
        }
        enqueue(NO_PROGRESS_MESSAGE) {
            send(type, body, streamId, time) { deadline = Deadline(SERVER_TIMEOUT_SECONDS, NO_PROGRESS_MESSAGE) }
        }
        return length
    }

    /** Ends the stream and the connection, even while [connect] is still waiting for the server. */
    fun close() {
        streamId?.let { openStreamId ->
            streamId = null
            if (isBehind) return@let
            enqueue(NO_RESPONSE_MESSAGE) {
                sendCommand("FCUnpublish", null, streamKey)
                sendCommand("deleteStream", null, openStreamId)
                // Before closing the connection, wait until the server has received everything. Otherwise,
                // the last data could be lost. The response to this extra command proves that all earlier
                // data has arrived.
                callServer("createStream", null)
                connection?.close()
            }
            sender.shutdown()
            sender.awaitTermination(CLOSE_TIMEOUT_SECONDS, TimeUnit.SECONDS)
        }
        endConnection("The stream was stopped")
    }

    private fun getStreamId() = streamId ?: throw IOException("The server hasn’t accepted the stream")

    /**
     * Runs an action that depends on the server. Ends the connection if the action takes too long. After the
     * action, the connection also ends if the app sends nothing for [APP_TIMEOUT_SECONDS].
     */
    private fun <T> runWithTimeout(timeoutMessage: String, action: () -> T): T {
        deadline = Deadline(SERVER_TIMEOUT_SECONDS, timeoutMessage)
        try {
            endReason?.let { throw IOException(it) }
            return action()
        } catch (error: IOException) {
            endConnection(getErrorText(error))
            throw IOException(endReason, error)
        } finally {
            deadline = Deadline(APP_TIMEOUT_SECONDS, NO_DATA_MESSAGE)
        }
    }

    private fun enqueue(timeoutMessage: String, action: () -> Unit) = sender.execute {
        try {
            runWithTimeout(timeoutMessage, action)
        } catch (_: IOException) {
            // Ignore the error here, because [write] throws it for the next audio tag.
        }
    }

    private fun watchDeadline() {
        while (endReason == null) {
            deadline.let { if (it.isOver) endConnection(it.timeoutMessage) }
            Thread.sleep(250)
        }
    }

    @Synchronized
    private fun endConnection(reason: String) {
        if (endReason != null) return
        endReason = reason
        sender.shutdown()
        responses.put(connectionEnded)
        try {
            tcpSocket.close()
        } catch (_: IOException) {
            // Ignore the error, because the connection was already broken.
        }
    }

    private fun openSocket(host: String, port: Int?, isSecure: Boolean): Socket {
        tcpSocket.connect(InetSocketAddress(host, port ?: if (isSecure) 443 else 1935))
        tcpSocket.tcpNoDelay = true
        if (!isSecure) return tcpSocket
        val factory = SSLSocketFactory.getDefault() as SSLSocketFactory
        val secureSocket = factory.createSocket(tcpSocket, host, tcpSocket.port, true) as SSLSocket
        // Check that the certificate belongs to this host. By default, a certificate for any other host would
        // be accepted.
        secureSocket.sslParameters = secureSocket.sslParameters.apply { endpointIdentificationAlgorithm = "HTTPS" }
        try {
            secureSocket.startHandshake()
        } catch (error: SSLException) {
            throw IOException("There is no secure connection to $host: ${error.message}", error)
        }
        return secureSocket
    }

    private fun receiveMessages(openSocket: () -> Socket) {
        try {
            val socket = openSocket()
            val bytes = CountingInputStream(socket.getInputStream())
            val input = DataInputStream(bytes)
            performHandshake(input, socket.getOutputStream())
            connection = socket
            responses.put(handshakeDone)
            val messages = MessageReader(input)
            var windowSize = Int.MAX_VALUE
            var acknowledged = 0L
            while (true) {
                val (type, body) = messages.next()
                val content = DataInputStream(body.inputStream())
                when (type) {
                    WINDOW_ACK_SIZE -> windowSize = content.readInt()
                    USER_CONTROL -> if (content.readShort().toInt() == PING) {
                        send(USER_CONTROL, encode { writeShort(PONG); write(body, 2, 4) })
                    }
                    COMMAND -> handleCommand(content.readCommand())
                }
                if (bytes.count - acknowledged >= windowSize) {
                    acknowledged = bytes.count
                    send(ACKNOWLEDGEMENT, encode { writeInt(acknowledged.toInt()) })
                }
            }
        } catch (error: Exception) {
            endConnection(getErrorText(error))
        }
    }

    private fun handleCommand(command: Command) {
        if (command.name == "onStatus" && command.info["level"] == "error") throw command.toException()
        responses.put(command)
    }

    /** Sends a command, and returns its id. */
    private fun sendCommand(name: String, vararg values: Any?, streamId: Int = 0): Int {
        lastCommandId += 1
        send(COMMAND, encode { for (value in listOf(name, lastCommandId, *values)) writeValue(value) }, streamId)
        return lastCommandId
    }

    /** Sends a command, and returns the server's response. */
    private fun callServer(name: String, vararg values: Any?): Command {
        val id = sendCommand(name, *values)
        val response = awaitCommand { it.id == id.toDouble() && it.name in listOf("_result", "_error") }
        if (response.name == "_error") throw response.toException()
        return response
    }

    private fun awaitCommand(isExpected: (Command) -> Boolean): Command {
        while (true) {
            val command = responses.take()
            if (command === connectionEnded) throw IOException(endReason)
            if (isExpected(command)) return command
        }
    }

    /** Sends a message in chunks. */
    private fun send(type: Int, body: ByteArray, streamId: Int = 0, time: Int = 0, onTaken: () -> Unit = {}) {
        val output = connection?.getOutputStream() ?: throw IOException("There is no connection to a server")
        val channel = if (streamId > 0) 4 else if (type == COMMAND) 3 else 2
        val isExtended = time !in 0 until EXTENDED_TIMESTAMP
        synchronized(sendLock) {
            var sent = 0
            do {
                val size = minOf(chunkSize, body.size - sent)
                output.write(encode {
                    if (sent == 0) {
                        writeByte(channel)
                        writeInt24(if (isExtended) EXTENDED_TIMESTAMP else time)
                        writeInt24(body.size)
                        writeByte(type)
                        writeInt(Integer.reverseBytes(streamId))
                    } else {
                        writeByte(0xC0 or channel)
                    }
                    if (isExtended) writeInt(time)
                    write(body, sent, size)
                })
                onTaken()
                sent += size
            } while (sent < body.size)
        }
    }
}

/** A time limit. When it expires, the connection ends with `timeoutMessage` as the error message. */
private class Deadline(seconds: Int, val timeoutMessage: String) {
    private val time = System.nanoTime() + seconds * 1_000_000_000L
    val isOver get() = System.nanoTime() - time > 0
}

private class Command(val name: String, val id: Double? = null, val values: List<Any?> = emptyList()) {
    val info get() = values.lastOrNull() as? Map<*, *> ?: emptyMap<String, Any?>()

    fun toException() = IOException("The server refused the stream: ${info["description"] ?: info["code"] ?: name}")
}

private class CountingInputStream(input: InputStream) : FilterInputStream(input) {
    var count = 0L

    override fun read() = super.read().also { if (it >= 0) count += 1 }

    override fun read(bytes: ByteArray, start: Int, length: Int) =
        super.read(bytes, start, length).also { if (it > 0) count += it }
}

/** Reads the server's messages, which arrive in chunks. Chunks of different messages can alternate. */
private class MessageReader(private val input: DataInputStream) {
    private class Channel {
        var type = 0
        var size = 0
        var hasExtendedTimestamp = false
        val body = ByteArrayOutputStream()
    }

    private val channels = HashMap<Int, Channel>()
    private var chunkSize = FIRST_CHUNK_SIZE

    /** Returns the type and the content of the next message. */
    fun next(): Pair<Int, ByteArray> {
        while (true) {
            val channel = readChunk()
            if (channel.body.size() < channel.size) continue
            val body = channel.body.toByteArray()
            channel.body.reset()
            when (channel.type) {
                SET_CHUNK_SIZE -> chunkSize = DataInputStream(body.inputStream()).readInt().coerceAtLeast(1)
                ABORT -> channels[DataInputStream(body.inputStream()).readInt()]?.body?.reset()
                else -> return Pair(channel.type, body)
            }
        }
    }

    private fun readChunk(): Channel {
        val start = input.readUnsignedByte()
        val channelId = when (val short = start and 0x3F) {
            0 -> input.readUnsignedByte() + 64
            1 -> input.readUnsignedByte() + input.readUnsignedByte() * 256 + 64
            else -> short
        }
        val channel = channels.getOrPut(channelId) { Channel() }
        // The format says which header fields this chunk contains. A higher format has fewer fields. The
        // missing fields are the same as in the channel's previous chunk.
        val format = start shr 6
        if (format < 3) channel.hasExtendedTimestamp = input.readInt24() == EXTENDED_TIMESTAMP
        if (format < 2) {
            channel.size = input.readInt24()
            channel.type = input.readUnsignedByte()
        }
        if (format < 1) input.readInt()
        if (channel.hasExtendedTimestamp) input.readInt()
        val data = ByteArray(minOf(chunkSize, channel.size - channel.body.size()))
        input.readFully(data)
        channel.body.write(data, 0, data.size)
        return channel
    }
}

private fun performHandshake(input: DataInputStream, output: OutputStream) {
    val version: Byte = 3
    val handshake = ByteArray(1536)
    // Leave the first 8 bytes at 0, and fill the rest with random bytes. The first 8 bytes have a special
    // meaning, for which 0 is valid.
    Random.nextBytes(handshake, 8, handshake.size)
    output.write(byteArrayOf(version) + handshake)
    if (input.readByte() != version) throw IOException("The server doesn’t support RTMP")
    // Each side sends back the handshake of the other side.
    input.readFully(handshake)
    output.write(handshake)
    input.readFully(handshake)
}

private fun getErrorText(error: Exception) = when (error) {
    is UnknownHostException -> "The server can't be found"
    is ConnectException, is NoRouteToHostException -> "The server can't be reached"
    is EOFException -> "The server closed the connection"
    is SocketException, is SSLException -> "The connection to the server was lost"
    else -> error.message ?: error.toString()
}

private fun encode(write: DataOutputStream.() -> Unit): ByteArray =
    ByteArrayOutputStream().also { DataOutputStream(it).write() }.toByteArray()

private fun DataOutputStream.writeInt24(value: Int) {
    writeByte(value shr 16)
    writeShort(value)
}

private fun DataInputStream.readInt24() = (readUnsignedByte() shl 16) or readUnsignedShort()

/** Writes a value in AMF, the data format of RTMP commands. */
private fun DataOutputStream.writeValue(value: Any?) {
    when (value) {
        is Number -> { writeByte(0); writeDouble(value.toDouble()) }
        is String -> { writeByte(2); writeUTF(value) }
        is Map<*, *> -> {
            writeByte(3)
            for ((name, field) in value) { writeUTF("$name"); writeValue(field) }
            writeUTF("")
            writeByte(9)
        }
        else -> writeByte(5)
    }
}

private fun DataInputStream.readValue(): Any? = when (val type = readUnsignedByte()) {
    0 -> readDouble()
    1 -> readBoolean()
    2 -> readText(readUnsignedShort())
    3 -> readFields()
    5, 6 -> null
    8 -> { readInt(); readFields() }
    else -> throw IOException("A value of the unknown type $type")
}

private fun DataInputStream.readText(size: Int) = ByteArray(minOf(size, available())).also(::readFully).decodeToString()

private fun DataInputStream.readFields(): Map<String, Any?> = buildMap {
    while (true) {
        val name = readText(readUnsignedShort())
        if (name.isEmpty()) break
        put(name, readValue())
    }
    readByte()
}

private fun DataInputStream.readCommand(): Command {
    val values = mutableListOf<Any?>()
    try {
        while (available() > 0) values += readValue()
    } catch (_: IOException) {
        // Ignore the rest of the command. Some servers send types of values that this class can't read, but
        // doesn't need either.
    }
    return Command(name = "${values.firstOrNull()}", id = values.getOrNull(1) as? Double, values)
}
