namespace Stage;

/// <summary>
/// A branch of the mix with a volume of its own, such as music or voices. Groups and their volumes last for the whole run.
/// </summary>
public sealed class MixGroup : ICopiedByReference
{
    /// <summary>The volume in dB at which, and below which, nothing is heard.</summary>
    public const float Silence = -80;

    private readonly List<MixGroup> _groups = [];
    private readonly Dictionary<object, float> _ducks = [];
    private volatile float _gain = 1;
    private float _volume;

    internal MixGroup(string name, MixGroup? parent)
    {
        Name = name;
        Parent = parent;
    }

    /// <summary>The group that all others are in.</summary>
    public static MixGroup Master => Host.Current.Mixer.Master;

    public string Name { get; }
    public MixGroup? Parent { get; }

    /// <summary>Names from the mix's root down to this group, such as "Master/Music".</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The name under which code sets the volume, or null when none may.</summary>
    public string? Parameter { get; private set; }

    /// <summary>The volume in dB: 0 leaves the sounds as they are, -80 silences them.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            UpdateGain();
        }
    }

    /// <summary>How many dB it sounds softer than its <see cref="Volume"/>: the most that anybody asks for.</summary>
    public float Ducking { get; private set; }

    /// <summary>The share that sounds keep on their way through this group and all above it.</summary>
    internal float Gain => Parent == null ? _gain : _gain * Parent.Gain;

    /// <summary>Gives the group of this name below this one, made if there is none yet.</summary>
    public MixGroup Add(string name, string? parameter = null)
    {
        var group = _groups.Find(g => g.Name == name);
        if (group == null)
            _groups.Add(group = new MixGroup(name, this));
        group.Parameter = parameter ?? group.Parameter;
        return group;
    }

    /// <summary>Turns it down for a while, as for a voice, and leaves its volume to whoever sets that. 0 dB ends it.</summary>
    public void Duck(object asker, float decibels)
    {
        if (decibels > 0)
            _ducks[asker] = decibels;
        else
            _ducks.Remove(asker);
        Ducking = 0;
        foreach (var depth in _ducks.Values)
            Ducking = MathF.Max(Ducking, depth);
        UpdateGain();
    }

    /// <summary>The first group, this one included, whose path is the given one or ends with it.</summary>
    public MixGroup? Find(string path)
    {
        var own = Path;
        if (own == path || (own.EndsWith(path, StringComparison.Ordinal) && own[..^path.Length].EndsWith('/')))
            return this;
        foreach (var group in _groups)
            if (group.Find(path) is { } found)
                return found;
        return null;
    }

    /// <summary>Reads a volume, in dB, of this group or one below it.</summary>
    public bool TryGetParameter(string name, out float volume)
    {
        var group = WithParameter(name);
        volume = group?.Volume ?? 0;
        return group != null;
    }

    /// <summary>Sets a volume, in dB, of this group or one below it; false when none has this parameter.</summary>
    public bool SetParameter(string name, float volume)
    {
        if (WithParameter(name) is not { } group)
            return false;
        group.Volume = volume;
        return true;
    }

    private void UpdateGain() => _gain = _volume > Silence ? MathF.Pow(10, (_volume - Ducking) / 20) : 0;

    private MixGroup? WithParameter(string name)
    {
        if (Parameter == name)
            return this;
        foreach (var group in _groups)
            if (group.WithParameter(name) is { } found)
                return found;
        return null;
    }
}
