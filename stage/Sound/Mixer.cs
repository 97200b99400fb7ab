namespace Stage;

/// <summary>
/// Mixes all sounding sources: for the sound device, whose thread asks for samples, or while none does
/// silently in step with the host's clock, so that sounds end and scheduled ones begin all the same.
/// </summary>
public sealed class Mixer : IDisposable
{
    /// <summary>Samples a second; two channels.</summary>
    public const int Rate = 48000;

    private const int Block = 256;

    /// <summary>Seconds after which a device that doesn't ask, open or close counts as gone: its sound service may hang.</summary>
    private const float DeviceTimeout = 1;

    /// <summary>
    /// Seconds until a change of devices is followed: the system tells of a new one before it chooses it. It is longer than
    /// <see cref="DeviceTimeout"/>, so that a dead device is known as such by then.
    /// </summary>
    private const float DeviceChangeDelay = 1.5f;

    /// <summary>Seconds between the looks whether a device asks. No system tells that its sound service is back.</summary>
    private const float DeviceCheckInterval = 10;

    private readonly Host _host;
    private readonly Lock _gate = new();
    private readonly List<Voice> _voices = new(64);
    private readonly float[] _mix = new float[2 * Block];
    private readonly List<SpatialSound> _sounds = [];
    private GainRamp _level;
    private LowPassFilter _muffled;
    private volatile float _lowPass = LowPass.Open;
    private StreamDecoder? _decoder;
    private SoundDevice? _device;
    private Task? _closing;
    private Task<bool>? _opening;
    private double _openingLimit;
    private long _clock;
    private double _owed;
    private float _unaskedTime = DeviceTimeout;

    /// <summary>Seconds. As long as there was never a device, only the system's word that one has come leads to a look.</summary>
    private float _untilDeviceCheck = float.PositiveInfinity;
    private volatile bool _isAsked;
    private volatile bool _isPaused;

    internal Mixer(Host host)
    {
        _host = host;
        _level.JumpTo(1);
    }

    /// <summary>The group that all others are in.</summary>
    internal MixGroup Master { get; } = new("Master", null);

    /// <summary>The time in seconds by which sounds start, exact to the sample. It stands still while the app is paused.</summary>
    public double Clock => (double)Volatile.Read(ref _clock) / Rate;

    /// <summary>Hears the finished mix, two channels side by side, when no device does: to record or measure it.</summary>
    public Action<ReadOnlySpan<float>>? Listener { get; set; }

    /// <summary>Sounds that play, wait for their start or fade out.</summary>
    internal int VoiceCount
    {
        get
        {
            lock (_gate)
                return _voices.Count;
        }
    }

    /// <summary>The filters that are switched on.</summary>
    internal List<LowPass> LowPasses { get; } = [];

    /// <summary>The sources that are switched on.</summary>
    internal List<SoundSource> Sources { get; } = [];

    /// <summary>
    /// No events may be read meanwhile: SDL then looks at its list of sound devices, which the opening frees, and the program would crash.
    /// False when the opening hangs, so that the game goes on.
    /// </summary>
    internal bool IsOpeningDevice => _opening is { IsCompleted: false } && _host.Clock.RealTime < _openingLimit;

    internal bool HasDecoder => _decoder != null;
    internal float[] Window { get; } = new float[Voice.LongestWindow(Block)];
    internal float[] VoiceSamples { get; } = new float[2 * Block];

    /// <summary>Gives the mix to the computer's sound device; without one the game plays silently, until one comes.</summary>
    internal void OpenDevice()
    {
        _decoder = new StreamDecoder();
        _device = new SoundDevice(this, _host.Log);
        _opening = BeginOpening(_device);
        // The first sound is heard whole, unless the sound service hangs.
        if (_opening.Wait(TimeSpan.FromSeconds(DeviceTimeout)))
            EndOpening(_opening.Result);
    }

    /// <summary>Devices have come or gone. The system moves the sound from one to another, but not after there was none.</summary>
    internal void FollowDevices()
    {
        // Each opening tells of all devices as if they had just come: followed, that would lead to the next one.
        if (_opening == null)
            _untilDeviceCheck = DeviceChangeDelay;
    }

    /// <summary>Follows the scene, once a frame. Without a device that asks for it, the mix goes on by as much time.</summary>
    internal void Advance(float seconds)
    {
        FollowScene();
        _unaskedTime = _isAsked ? 0 : _unaskedTime + seconds;
        _isAsked = false;
        if (_device != null)
            CheckDevice(_device, seconds);
        if (_unaskedTime < DeviceTimeout || _isPaused)
            return;
        _owed += (double)seconds * Rate;
        var frames = (int)Math.Round(_owed);
        _owed -= frames;
        if (Listener == null)
            Skip(frames);
        else
            Record(frames, Listener);
    }

    /// <summary>The mix stands still while the app is paused.</summary>
    internal void Pause(bool paused) => _isPaused = paused;

    /// <summary>Answers the device, on a thread of its own, with the next samples of the mix.</summary>
    internal void Feed(Span<float> stereo)
    {
        _isAsked = true;
        Render(stereo);
    }

    /// <summary>Fills in the next samples of the mix, two channels side by side.</summary>
    internal void Render(Span<float> stereo)
    {
        while (stereo.Length > 0)
        {
            var block = stereo[..Math.Min(stereo.Length, 2 * Block)];
            block.Clear();
            lock (_gate)
                MixBlock(block);
            _muffled.Apply(block, _lowPass);
            SoftLimit.Apply(block);
            stereo = stereo[block.Length..];
        }
    }

    internal static long ToSamples(double clockTime) => (long)Math.Round(clockTime * Rate);

    internal void Start(SoundClip clip, Voice voice)
    {
        clip.ReportFault();
        lock (_gate)
            _voices.Add(voice);
    }

    /// <summary>It is heard from a point of the world until it ends.</summary>
    internal void Start(SoundClip clip, in SpatialSound sound)
    {
        sound.Advance();
        _sounds.Add(sound);
        Start(clip, sound.Voice);
    }

    internal void FadeOutSourceless(float seconds)
    {
        lock (_gate)
            foreach (var voice in _voices)
                if (voice.IsSourceless)
                    voice.FadeOut(ToSamples(seconds));
    }

    internal SoundStream OpenStream(SampleData sampleData, int frame)
    {
        var stream = new SoundStream(sampleData, frame, _host.Log);
        _decoder?.Add(stream);
        return stream;
    }

    public void Dispose()
    {
        // One that hangs ends with the program.
        if (_device != null)
            Task.Run(() => End(_device)).Wait(TimeSpan.FromSeconds(DeviceTimeout));
        _decoder?.Dispose();
        lock (_gate)
            for (var i = _voices.Count - 1; i >= 0; i--)
                Drop(i);
    }

    private void End(SoundDevice device)
    {
        _closing?.Wait();
        _opening?.Wait();
        device.Dispose();
    }

    /// <summary>Workers close and open it, since a sound service that hangs may never answer.</summary>
    private void CheckDevice(SoundDevice device, float seconds)
    {
        if (_opening is { IsCompleted: true })
            EndOpening(_opening.GetAwaiter().GetResult());
        if (_closing is { IsCompleted: true })
        {
            _closing = null;
            _opening = BeginOpening(device);
        }
        _untilDeviceCheck -= seconds;
        if (_closing != null || _opening != null || _untilDeviceCheck > 0)
            return;
        _untilDeviceCheck = DeviceCheckInterval;
        if (_unaskedTime >= DeviceTimeout || !device.IsKnown)
            _closing = Task.Run(device.Close);
    }

    private Task<bool> BeginOpening(SoundDevice device)
    {
        _openingLimit = _host.Clock.RealTime + DeviceTimeout;
        // SDL may have yet to tell this thread that the device was lost, and would crash once the opening has freed it.
        SoundDevice.ForgetChanges();
        return Task.Run(device.Open);
    }

    private void EndOpening(bool isOpen)
    {
        _opening = null;
        SoundDevice.ForgetChanges();
        if (isOpen)
            _untilDeviceCheck = DeviceCheckInterval;
        _unaskedTime = isOpen ? 0 : DeviceTimeout;
        // The one before may have asked to its end.
        _isAsked = false;
    }

    private void FollowScene()
    {
        var lowest = LowPass.Open;
        foreach (var lowPass in LowPasses)
            lowest = MathF.Min(lowest, lowPass.Frequency);
        _lowPass = lowest;

        foreach (var source in Sources)
            source.FollowPlace();
        _sounds.RemoveAll(static p => p.Voice.Ended);
        foreach (var sound in _sounds)
            sound.Advance();
    }

    private void MixBlock(Span<float> block)
    {
        _level.MoveTo(_isPaused ? 0 : 1);
        if (_level.IsSilent)
            return;
        var mix = _mix.AsSpan(0, block.Length);
        mix.Clear();
        for (var i = _voices.Count - 1; i >= 0; i--)
            if (!_voices[i].Mix(mix, _clock, this))
                Drop(i);
        _level.Add(mix, block);
        Volatile.Write(ref _clock, _clock + block.Length / 2);
    }

    private void Skip(int frames)
    {
        lock (_gate)
        {
            for (var i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].Skip(frames, _clock, _decoder))
                    Drop(i);
            Volatile.Write(ref _clock, _clock + frames);
        }
    }

    private void Record(int frames, Action<ReadOnlySpan<float>> listener)
    {
        Span<float> block = stackalloc float[2 * Block];
        for (; frames > 0; frames -= Block)
        {
            var part = block[..(2 * Math.Min(frames, Block))];
            Render(part);
            listener(part);
        }
    }

    private void Drop(int index)
    {
        _voices[index].Close(_decoder);
        _voices[index] = _voices[^1];
        _voices.RemoveAt(_voices.Count - 1);
    }
}
