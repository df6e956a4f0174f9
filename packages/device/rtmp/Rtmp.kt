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

/** Seconds that the server may take for an answer, or to take more of the stream. */
private const val PATIENCE = 15
private const val SILENT_SERVER = "The server hasn't answered for $PATIENCE seconds"
private const val BUSY_SERVER = "The server has taken no data for $PATIENCE seconds"

/** Seconds for an app that sends nothing: StreamPack leaves the connection open when the camera's view goes. */
private const val SILENCE = 30
private const val SILENT_APP = "The app has sent nothing for $SILENCE seconds"

/** Seconds for the last of the stream to arrive. Until then the app can't start another one. */
private const val FAREWELL = 1L

/** Tags of about a second. While so many wait for a slow line, pictures are left out. */
private const val MANY_WAITING = 70

/** Tags that wait when the line is too slow even for the sound. */
private const val MOST_WAITING = 700

/** Bytes that the phone keeps for the line. By itself it takes so many that a slow line seems dead until they have left. */
private const val SEND_BUFFER = 200_000

private val ADDRESS = Regex("(rtmps?)://([^/:]+)(?::([0-9]+))?/(.+)/([^/]+)")
private const val FIRST_CHUNK_SIZE = 128
private const val CHUNK_SIZE = 4096

/** Stands where a time should be that needs more than three bytes. The time itself comes later. */
private const val LONG_TIME = 0xFFFFFF

// Types of messages. Sound and pictures have the same numbers as in FLV.
private const val NEW_CHUNK_SIZE = 1
private const val ABORT = 2
private const val ACKNOWLEDGEMENT = 3
private const val EVENT = 4
private const val WINDOW = 5
private const val PICTURE = 9
private const val METADATA = 18
private const val COMMAND = 20

private const val PING = 6
private const val PONG = 7

/**
 * Sends a live stream to an RTMP server. StreamPack, the library under the broadcasts, calls it on Android.
 *
 * It takes the place of the class of this name in the library `rtmpdroid`, whose native code is made for memory pages
 * of 4 KB: Google Play refuses such apps. From 3.1 on StreamPack does without that library, so this class can go once
 * `android-live-stream` takes such a version.
 *
 * One thread at a time uses it; only [close] may come from another one while [connect] waits. Whatever fails ends the
 * connection, and says why in words that a person can read.
 */
class Rtmp(enableWrite: Boolean = true) {
    init {
        require(enableWrite) { "This class only sends streams" }
    }

    /** Newer codecs, which a server has to be told of. The app sends H.264, which every server expects. */
    var supportedVideoCodecs: List<String> = emptyList()

    /** Carries the bytes. When it closes, every wait for the server is over, also in a secure connection above it. */
    private val wire = Socket().apply { sendBufferSize = SEND_BUFFER }

    /** The wire, or the secure connection above it. */
    private var connection: Socket? = null

    private val answers = LinkedBlockingQueue<Command>()
    private val greeted = Command("")
    private val ended = Command("")

    /** Held by the thread that sends a message: the wire's own lock would keep it from closing. */
    private val sending = Any()
    private var chunkSize = FIRST_CHUNK_SIZE
    private var lastCommand = 0
    private var streamKey = ""

    /** The server's number of the stream that it takes. */
    private var stream: Int? = null

    @Volatile
    private var deadline = Deadline(PATIENCE, SILENT_SERVER)

    /** Pictures are left out, until the next one that needs none before it. The sound goes on. */
    private var isBehind = false

    /** Sends the tags. Whoever waited in [write] would keep the app's main thread from stopping the camera meanwhile. */
    private val sender = ThreadPoolExecutor(
        1, 1, 0, TimeUnit.SECONDS, LinkedBlockingQueue(MOST_WAITING), ThreadPoolExecutor.DiscardPolicy(),
    )

    /** Why the connection is over. */
    @Volatile
    private var end: String? = null

    /** Has the server take the stream. The address may be followed by settings, each after a space. */
    fun connect(url: String) {
        val words = url.split(" ")
        val address = requireNotNull(ADDRESS.matchEntire(words[0])) { "This is no address of a live stream" }
        val (scheme, host, port, app, key) = address.destructured
        val version = words.firstOrNull { it.startsWith("flashver=") }?.substringAfter("=")?.replace("\\20", " ")
        streamKey = key
        act(SILENT_SERVER) {
            thread(name = "RTMP deadlines", isDaemon = true) { watch() }
            // Nothing can interrupt the look-up of a host's name, so it isn't this thread that connects.
            thread(name = "RTMP", isDaemon = true) { receive { open(host, port.toIntOrNull(), scheme == "rtmps") } }
            await { it === greeted }
            val server = words[0].substringBeforeLast("/")
            call("connect", mapOf("app" to app, "type" to "nonprivate", "flashVer" to version, "tcUrl" to server))
            send(NEW_CHUNK_SIZE, encode { writeInt(CHUNK_SIZE) })
            chunkSize = CHUNK_SIZE
        }
        act(SILENT_SERVER) { publish() }
    }

    /** Only checks that there is a stream. [connect] has begun it, as StreamPack reports a success right after that. */
    fun connectStream() {
        act(SILENT_SERVER) { getStream() }
    }

    private fun publish() {
        // Some servers want to hear of a stream before it is created. It doesn't matter when others refuse that.
        tell("releaseStream", null, streamKey)
        tell("FCPublish", null, streamKey)
        val number = call("createStream", null).values.lastOrNull() as? Double
            ?: throw IOException("The server has created no stream")
        tell("publish", null, streamKey, "live", stream = number.toInt())
        await { it.name == "onStatus" }
        stream = number.toInt()
    }

    /** Takes one FLV tag, which the 4 bytes of its size follow. */
    fun write(buffer: ByteBuffer): Int {
        end?.let { throw IOException(it) }
        val number = getStream()
        val length = buffer.remaining()
        val typeAndSize = buffer.getInt()
        val data = ByteArray(typeAndSize and 0xFFFFFF)
        if (length != data.size + 15) throw IOException("This is no whole FLV tag")
        // The highest of the time's 4 bytes comes last.
        val time = buffer.getInt().rotateRight(8)
        repeat(3) { buffer.get() }
        buffer.get(data)
        buffer.getInt()
        val type = typeAndSize ushr 24
        val body = if (type == METADATA) encode { writeValue("@setDataFrame") } + data else data
        if (type == PICTURE) {
            val isWhole = data.isNotEmpty() && data[0].toInt() shr 4 == 1
            isBehind = sender.queue.size >= MANY_WAITING || (isBehind && !isWhole)
            if (isBehind) return length
        }
        later(BUSY_SERVER) { send(type, body, number, time) { deadline = Deadline(PATIENCE, BUSY_SERVER) } }
        return length
    }

    /** Ends the stream and the connection, also while it still connects. */
    fun close() {
        stream?.let { number ->
            stream = null
            if (isBehind) return@let
            later(SILENT_SERVER) {
                tell("FCUnpublish", null, streamKey)
                tell("deleteStream", null, number)
                // What is still on its way could be lost with the connection. The answer to this comes after it.
                call("createStream", null)
                connection?.close()
            }
            sender.shutdown()
            sender.awaitTermination(FAREWELL, TimeUnit.SECONDS)
        }
        finish("The stream was stopped")
    }

    private fun getStream() = stream ?: throw IOException("The server hasn't taken the stream")

    /** Does what the server can hold up, but not for long. Afterwards it is the app that has to go on. */
    private fun <T> act(complaint: String, action: () -> T): T {
        deadline = Deadline(PATIENCE, complaint)
        try {
            end?.let { throw IOException(it) }
            return action()
        } catch (error: IOException) {
            finish(explain(error))
            throw IOException(end, error)
        } finally {
            deadline = Deadline(SILENCE, SILENT_APP)
        }
    }

    private fun later(complaint: String, action: () -> Unit) = sender.execute {
        try {
            act(complaint, action)
        } catch (_: IOException) {
            // The next call of [write] tells of it.
        }
    }

    private fun watch() {
        while (end == null) {
            deadline.let { if (it.isOver) finish(it.complaint) }
            Thread.sleep(250)
        }
    }

    @Synchronized
    private fun finish(reason: String) {
        if (end != null) return
        end = reason
        sender.shutdown()
        answers.put(ended)
        try {
            wire.close()
        } catch (_: IOException) {
            // It was broken already.
        }
    }

    private fun open(host: String, port: Int?, isSecure: Boolean): Socket {
        wire.connect(InetSocketAddress(host, port ?: if (isSecure) 443 else 1935))
        wire.tcpNoDelay = true
        if (!isSecure) return wire
        val factory = SSLSocketFactory.getDefault() as SSLSocketFactory
        val secure = factory.createSocket(wire, host, wire.port, true) as SSLSocket
        // Otherwise the certificate of any other host would do.
        secure.sslParameters = secure.sslParameters.apply { endpointIdentificationAlgorithm = "HTTPS" }
        try {
            secure.startHandshake()
        } catch (error: SSLException) {
            throw IOException("There is no secure connection to $host: ${error.message}", error)
        }
        return secure
    }

    private fun receive(open: () -> Socket) {
        try {
            val socket = open()
            val bytes = CountedInput(socket.getInputStream())
            val input = DataInputStream(bytes)
            greet(input, socket.getOutputStream())
            connection = socket
            answers.put(greeted)
            val messages = Messages(input)
            var window = Int.MAX_VALUE
            var acknowledged = 0L
            while (true) {
                val (type, body) = messages.next()
                val content = DataInputStream(body.inputStream())
                when (type) {
                    WINDOW -> window = content.readInt()
                    EVENT -> if (content.readShort().toInt() == PING) {
                        send(EVENT, encode { writeShort(PONG); write(body, 2, 4) })
                    }
                    COMMAND -> take(content.readCommand())
                }
                if (bytes.count - acknowledged >= window) {
                    acknowledged = bytes.count
                    send(ACKNOWLEDGEMENT, encode { writeInt(acknowledged.toInt()) })
                }
            }
        } catch (error: Exception) {
            finish(explain(error))
        }
    }

    private fun take(command: Command) {
        if (command.name == "onStatus" && command.info["level"] == "error") throw command.getRefusal()
        answers.put(command)
    }

    /** Sends a command, and returns its number. */
    private fun tell(name: String, vararg values: Any?, stream: Int = 0): Int {
        lastCommand += 1
        send(COMMAND, encode { for (value in listOf(name, lastCommand, *values)) writeValue(value) }, stream)
        return lastCommand
    }

    /** Sends a command, and waits for its answer. */
    private fun call(name: String, vararg values: Any?): Command {
        val number = tell(name, *values)
        val answer = await { it.number == number.toDouble() && it.name in listOf("_result", "_error") }
        if (answer.name == "_error") throw answer.getRefusal()
        return answer
    }

    private fun await(isAnswer: (Command) -> Boolean): Command {
        while (true) {
            val command = answers.take()
            if (command === ended) throw IOException(end)
            if (isAnswer(command)) return command
        }
    }

    /** Sends a message in chunks. */
    private fun send(type: Int, body: ByteArray, stream: Int = 0, time: Int = 0, onTaken: () -> Unit = {}) {
        val output = connection?.getOutputStream() ?: throw IOException("There is no connection to a server")
        val channel = if (stream > 0) 4 else if (type == COMMAND) 3 else 2
        val isLong = time !in 0 until LONG_TIME
        synchronized(sending) {
            var sent = 0
            do {
                val size = minOf(chunkSize, body.size - sent)
                output.write(encode {
                    if (sent == 0) {
                        writeByte(channel)
                        writeInt24(if (isLong) LONG_TIME else time)
                        writeInt24(body.size)
                        writeByte(type)
                        writeInt(Integer.reverseBytes(stream))
                    } else {
                        writeByte(0xC0 or channel)
                    }
                    if (isLong) writeInt(time)
                    write(body, sent, size)
                })
                onTaken()
                sent += size
            } while (sent < body.size)
        }
    }
}

/** When the connection ends, and what is said then. */
private class Deadline(seconds: Int, val complaint: String) {
    private val time = System.nanoTime() + seconds * 1_000_000_000L
    val isOver get() = System.nanoTime() - time > 0
}

private class Command(val name: String, val number: Double? = null, val values: List<Any?> = emptyList()) {
    val info get() = values.lastOrNull() as? Map<*, *> ?: emptyMap<String, Any?>()

    fun getRefusal() = IOException("The server refuses the stream: ${info["description"] ?: info["code"] ?: name}")
}

private class CountedInput(input: InputStream) : FilterInputStream(input) {
    var count = 0L

    override fun read() = super.read().also { if (it >= 0) count += 1 }

    override fun read(bytes: ByteArray, start: Int, length: Int) =
        super.read(bytes, start, length).also { if (it > 0) count += it }
}

/** Puts the server's messages together again, whose chunks may come mixed. */
private class Messages(private val input: DataInputStream) {
    private class Channel {
        var type = 0
        var size = 0
        var hasLongTime = false
        val body = ByteArrayOutputStream()
    }

    private val channels = HashMap<Int, Channel>()
    private var chunkSize = FIRST_CHUNK_SIZE

    /** The type and the content of the next message. */
    fun next(): Pair<Int, ByteArray> {
        while (true) {
            val channel = readChunk()
            if (channel.body.size() < channel.size) continue
            val body = channel.body.toByteArray()
            channel.body.reset()
            when (channel.type) {
                NEW_CHUNK_SIZE -> chunkSize = DataInputStream(body.inputStream()).readInt().coerceAtLeast(1)
                ABORT -> channels[DataInputStream(body.inputStream()).readInt()]?.body?.reset()
                else -> return Pair(channel.type, body)
            }
        }
    }

    private fun readChunk(): Channel {
        val start = input.readUnsignedByte()
        val number = when (val short = start and 0x3F) {
            0 -> input.readUnsignedByte() + 64
            1 -> input.readUnsignedByte() + input.readUnsignedByte() * 256 + 64
            else -> short
        }
        val channel = channels.getOrPut(number) { Channel() }
        // Each format leaves out more of what the channel has said before.
        val format = start shr 6
        if (format < 3) channel.hasLongTime = input.readInt24() == LONG_TIME
        if (format < 2) {
            channel.size = input.readInt24()
            channel.type = input.readUnsignedByte()
        }
        if (format < 1) input.readInt()
        if (channel.hasLongTime) input.readInt()
        val data = ByteArray(minOf(chunkSize, channel.size - channel.body.size()))
        input.readFully(data)
        channel.body.write(data, 0, data.size)
        return channel
    }
}

private fun greet(input: DataInputStream, output: OutputStream) {
    val version: Byte = 3
    val greeting = ByteArray(1536)
    // It begins with a time, which may be 0, and four zeros.
    Random.nextBytes(greeting, 8, greeting.size)
    output.write(byteArrayOf(version) + greeting)
    if (input.readByte() != version) throw IOException("The server doesn't speak RTMP")
    // Each side sends back what the other has sent.
    input.readFully(greeting)
    output.write(greeting)
    input.readFully(greeting)
}

private fun explain(error: Exception) = when (error) {
    is UnknownHostException -> "The server can't be found"
    is ConnectException, is NoRouteToHostException -> "The server can't be reached"
    is EOFException -> "The server has closed the connection"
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

/** Writes a value in AMF, the format of all commands. */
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
        // Servers say more than this class understands, or needs.
    }
    return Command(name = "${values.firstOrNull()}", number = values.getOrNull(1) as? Double, values)
}
