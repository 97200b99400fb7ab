namespace Bookmaker;

/// <summary>Moves, turns or resizes things.</summary>
public sealed class Motion : Cue
{
    internal Motion(Page page, string type) : base(page, "Transform") => this.Set("transform_type", type);

    private bool Loops => Settings["loop"] is true;

    internal override IEnumerable<string> Exits =>
    [
        "Start", "Stop", .. Loops ? (string[])["Repeat"] : ["Complete"], .. Settings["ping_pong"] is true ? (string[])["Reverse"] : [],
    ];

    /// <summary>Begins again and again, from where it first began.</summary>
    public Motion Forever() => this.Set("loop", true);

    /// <summary>Goes back the way it came, in the same time again.</summary>
    public Motion AndBack() => this.Set("ping_pong", true);

    /// <summary>When it is stopped, the things stand where they stood before.</summary>
    public Motion HomeIfStopped() => this.Set("reset_on_stop", true);

    /// <summary>Each time that it begins again.</summary>
    public Motion EachRound(params ReadOnlySpan<Order> orders) => this.On("Repeat", orders);

    /// <summary>Each time that it turns to go back.</summary>
    public Motion AtTheTurn(params ReadOnlySpan<Order> orders) => this.On("Reverse", orders);
}
