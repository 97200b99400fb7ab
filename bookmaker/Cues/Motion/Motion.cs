namespace Bookmaker;

/// <summary>Moves, turns or resizes things.</summary>
public sealed class Motion : Cue
{
    private readonly string _type;

    /// <summary>Null where they go to a place, instead of by a way.</summary>
    private Things? _shifted;

    /// <summary>The size counts from that of the thing.</summary>
    private bool _isShare;

    private float? _backSeconds;

    internal Motion(Page page, string type) : base(page, "Transform")
    {
        _type = type;
        this.Set("transform_type", type);
    }

    private bool Loops => Settings["loop"] is true;

    private bool ComesBack => Settings["ping_pong"] is true;

    private Vector3 Target => (Vector3)Settings["target_vector"]!;

    internal override IEnumerable<string> Exits =>
        ["Start", "Stop", .. Loops ? (string[])["Repeat"] : ["Complete"], .. ComesBack ? (string[])["Reverse"] : []];

    /// <summary>Begins again and again, from where it first began.</summary>
    public Motion Forever() => this.Set("loop", true);

    /// <summary>Goes back the way it came, in the same time again. Started once more on its way back, it turns round there.</summary>
    public Motion AndBack() => this.Set("ping_pong", true);

    /// <summary>When it is stopped, the things stand where they stood before.</summary>
    public Motion HomeIfStopped() => this.Set("reset_on_stop", true);

    internal Motion AndBack(float seconds)
    {
        _backSeconds = seconds;
        return AndBack();
    }

    /// <summary>It moves these by a way, so it may do that on nodes of its own.</summary>
    internal Motion By(Things things, bool isShare = false)
    {
        (_shifted, _isShare) = (things, isShare);
        return this;
    }

    /// <summary>
    /// What ends where it began gets nodes of its own. Then nothing drifts, whatever else moves the things meanwhile, and however often it
    /// is started.
    /// </summary>
    internal override void Settle()
    {
        var isWholeTurn = _type == "rotation" && !ComesBack && !Loops && MathF.Abs(MathF.IEEERemainder(Target.Z, 2 * MathF.PI)) < 0.001f;
        // Buttons take care of their places themselves.
        if (_shifted is not { } things || !(ComesBack || isWholeTurn) || things.Any(thing => thing.Look is ButtonLook))
            return;
        var targets = things.Select(TargetFor).Distinct().ToArray();
        if (targets.Length > 1)
            return;
        var joints = things.Select(thing => thing.JointFor(_type)).ToArray();
        this.Set("objects", new Reference(_ => Array.ConvertAll(joints, joint => joint.Id))).Set("target_vector", targets[0]);
        if (!ComesBack)
            return;
        Settings["is_offset"] = false;
        if (!Loops)
            ReturnByCue();
    }

    /// <summary>The target for a node of its own, which stands at 0 and has the size 1.</summary>
    private Vector3 TargetFor(Thing thing) => _type switch
    {
        "scale" when !_isShare => (Target.X / thing.Scale, Target.Y / thing.Scale, 1),
        "rotation" when thing.IsMirrored => -Target,
        _ => Target,
    };

    /// <summary>The way back is a cue of its own, which another start can interrupt wherever the things are.</summary>
    private void ReturnByCue()
    {
        var back = new Motion(Page, _type);
        Page.Cues.Remove(back);
        Inner.Add(back);
        foreach (var (key, value) in Settings)
            back.Settings[key] = value;
        back.Set("target_vector", _type == "scale" ? Vector3.One : Vector3.Zero).Set("time", _backSeconds);
        back.Settings["ease_type"] = Settings["ease_type"] switch
        {
            "easeIn" => "easeOut",
            "easeOut" => "easeIn",
            var same => same,
        };
        var goesHome = Settings["reset_on_stop"] is true;
        foreach (var cue in (Motion[])[this, back])
        {
            cue.Settings.Remove("ping_pong");
            cue.Settings.Remove("reset_on_stop");
        }

        HandOver("Complete", back, "Complete");
        HandOver("Reverse", this, "Complete");
        Connect("Start", [back.Off]);
        Connect("Complete", [back]);
        Connect("Stop", [goesHome ? back : back.Off]);
    }
}
