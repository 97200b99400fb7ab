namespace Playhouse.Games.Dressing;

/// <summary>All that one of the heroes does in a way of its own.</summary>
internal sealed record FriendAnimations
{
    /// <summary>While it waits on the stage.</summary>
    public required Clip Stands { get; init; }

    /// <summary>While it waits to be dressed, its arms a little away from its body.</summary>
    public required Clip HoldsStill { get; init; }

    /// <summary>What it does by itself every now and then. They make no sound, as something else may cover them.</summary>
    public required Clip[] Idles { get; init; }

    public required Clip Bored { get; init; }

    /// <summary>The answer to a tap.</summary>
    public required Clip Tickled { get; init; }

    /// <summary>It was picked.</summary>
    public required Clip Jumps { get; init; }

    /// <summary>It sees a cloth that it would love to wear.</summary>
    public required Clip Eager { get; init; }

    /// <summary>It sees a cloth that it has yet to be won over to. It is funny, never sad.</summary>
    public required Clip Doubts { get; init; }

    /// <summary>It has put a cloth on, and likes itself in it.</summary>
    public required Clip Pleased { get; init; }

    public static FriendAnimations Of(HeroName hero) => hero switch
    {
        HeroName.Cat => CatAnimations.All,
        HeroName.Tiger => TigerAnimations.All,
        HeroName.Panda => PandaAnimations.All,
        _ => RaccoonAnimations.All,
    };
}
