namespace Stage;

/// <summary>The worker that keeps the streams of long sounds ahead of the voices that play them.</summary>
internal sealed class StreamDecoder : IDisposable
{
    private const int PauseMilliseconds = 10;

    private readonly Lock _gate = new();
    private readonly List<SoundStream> _streams = [];
    private readonly AutoResetEvent _wake = new(false);
    private readonly Thread _thread;
    private volatile bool _stopped;

    public StreamDecoder()
    {
        _thread = new Thread(Run) { Name = "Sound decoder", IsBackground = true };
        _thread.Start();
    }

    public void Add(SoundStream stream)
    {
        lock (_gate)
            _streams.Add(stream);
        _wake.Set();
    }

    public void Remove(SoundStream stream)
    {
        lock (_gate)
            _streams.Remove(stream);
    }

    public void Dispose()
    {
        _stopped = true;
        _wake.Set();
        _thread.Join();
        _wake.Dispose();
    }

    private void Run()
    {
        while (!_stopped)
        {
            var busy = false;
            var index = 0;
            while (StreamAt(index++) is { } stream)
                busy |= stream.Fill();
            if (!busy)
                _wake.WaitOne(index == 1 ? Timeout.Infinite : PauseMilliseconds);
        }
    }

    private SoundStream? StreamAt(int index)
    {
        lock (_gate)
            return index < _streams.Count ? _streams[index] : null;
    }
}
