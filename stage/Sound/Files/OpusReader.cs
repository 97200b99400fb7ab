using Concentus.Structs;

namespace Stage;

/// <summary>Decodes an Opus file in order, from any sample on. Each stream has a reader of its own.</summary>
internal sealed class OpusReader
{
    private readonly OpusDecoder _decoder;
    private readonly float[] _decoded;
    private int _packet;
    private int _from;
    private int _to;

    public OpusReader(OpusFile file)
    {
        File = file;
        _decoded = new float[OpusFile.LongestPacket * file.Channels];
#pragma warning disable CS0618 // The factory would first look for some native decoder on the player's computer.
        _decoder = new OpusDecoder(OpusFile.Rate, file.Channels) { Gain = file.Gain };
#pragma warning restore CS0618
        MoveTo(0);
    }

    public OpusFile File { get; }

    /// <summary>The sample that is read next.</summary>
    public int Position { get; private set; }

    public void MoveTo(int frame)
    {
        // A decoder needs a while to settle, within 0.2 s to what can't be heard. Near the start everything
        // is decoded again, so that the samples are the same as those that were kept in memory.
        var sample = frame + File.Skip;
        _packet = frame < OpusFile.Rate ? 0 : File.PacketAt(sample - OpusFile.Rate / 5);
        _decoder.ResetState();
        Position = frame;

        _from = _to = 0;
        var skip = sample - File.StartOf(_packet);
        while (skip > 0 && DecodeNext())
        {
            _from = Math.Min(skip, _to);
            skip -= _from;
        }
    }

    /// <summary>Fills in samples, channels side by side, and gives their number: 0 only at the end.</summary>
    public int Read(Span<float> into)
    {
        if (_from == _to && !DecodeNext())
            return 0;
        var channels = File.Channels;
        var frames = Math.Min(Math.Min(_to - _from, into.Length / channels), File.Frames - Position);
        _decoded.AsSpan(_from * channels, frames * channels).CopyTo(into);
        _from += frames;
        Position += frames;
        return frames;
    }

    private bool DecodeNext()
    {
        if (_packet == File.PacketCount)
            return false;
        _from = 0;
        _to = _decoder.Decode(File.Packet(_packet++), _decoded, OpusFile.LongestPacket, false);
        return true;
    }
}
