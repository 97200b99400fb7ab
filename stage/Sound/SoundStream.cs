using System.Buffers;

namespace Stage;

/// <summary>
/// The samples of a long sound in the order in which one voice plays them, decoded ahead of it.
/// At the end it goes on with the loop's start in any case: whether the sound loops is up to the voice.
/// </summary>
internal sealed class SoundStream
{
    private const int Capacity = 1 << 14;
    private const int Piece = OpusFile.Rate / 50;

    private readonly Lock _gate = new();
    private readonly SampleData _sampleData;
    private readonly Log _log;
    private readonly float[] _ring;
    private readonly float[] _piece;
    private readonly int _channels;
    private OpusReader? _reader;
    private long _first;
    private long _end;
    private int _next;
    private bool _closed;
    private bool _hasFailed;

    public SoundStream(SampleData sampleData, int frame, Log log)
    {
        _sampleData = sampleData;
        _log = log;
        _channels = sampleData.Channels;
        _ring = ArrayPool<float>.Shared.Rent(Capacity * _channels);
        _piece = new float[Piece * _channels];

        for (_next = frame; _next < sampleData.KeptFrames;)
        {
            var ready = _piece.AsSpan(0, Math.Min(Piece, sampleData.KeptFrames - _next) * _channels);
            sampleData.Read(_next, loops: false, laterRound: false, ready);
            Append(ready);
            _next += ready.Length / _channels;
        }
    }

    /// <summary>Loops may end before the sound does.</summary>
    public volatile bool Loops;

    /// <summary>
    /// Copies samples, counted from the one that the stream was opened at, and forgets those before them.
    /// False when they are not decoded yet.
    /// </summary>
    public bool Read(long first, Span<float> into)
    {
        lock (_gate)
        {
            if (first + into.Length / _channels > _end)
                return false;
            if (first < _first)
            {
                into[.._channels].Clear();
                into = into[_channels..];
                first++;
            }
            _first = first;

            var at = (int)(first % Capacity) * _channels;
            var run = Math.Min(into.Length, Capacity * _channels - at);
            _ring.AsSpan(at, run).CopyTo(into);
            _ring.AsSpan(0, into.Length - run).CopyTo(into[run..]);
            return true;
        }
    }

    /// <summary>Decodes the next piece; false when there is no room for it. Only one thread at a time may do so.</summary>
    public bool Fill()
    {
        lock (_gate)
            if (_closed || _end - _first > Capacity - Piece)
                return false;

        var decoded = DecodeOrSilence();
        lock (_gate)
            if (!_closed)
                Append(decoded);
        return true;
    }

    public void Close()
    {
        lock (_gate)
        {
            if (_closed)
                return;
            _closed = true;
            ArrayPool<float>.Shared.Return(_ring);
        }
    }

    private ReadOnlySpan<float> DecodeOrSilence()
    {
        if (_hasFailed)
            return _piece;
        try
        {
            return Decode();
        }
        catch (Exception error)
        {
            _hasFailed = true;
            _piece.AsSpan().Clear();
            _sampleData.ReportFault(_log, error.Message);
            return _piece;
        }
    }

    private ReadOnlySpan<float> Decode()
    {
        _reader ??= new OpusReader(_sampleData.Streamed!);
        var end = Loops ? _sampleData.LoopEnd : _sampleData.Frames;
        if (_next >= end)
            _next = _sampleData.LoopStart;
        if (_reader.Position != _next)
            _reader.MoveTo(_next);

        var frames = _reader.Read(_piece.AsSpan(0, Math.Min(Piece, end - _next) * _channels));
        if (frames == 0)
            throw new InvalidDataException("it ends too early");
        _next += frames;
        return _piece.AsSpan(0, frames * _channels);
    }

    private void Append(ReadOnlySpan<float> samples)
    {
        var at = (int)(_end % Capacity) * _channels;
        var run = Math.Min(samples.Length, Capacity * _channels - at);
        samples[..run].CopyTo(_ring.AsSpan(at));
        samples[run..].CopyTo(_ring);
        _end += samples.Length / _channels;
    }
}
