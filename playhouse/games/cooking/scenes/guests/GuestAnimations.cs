namespace Playhouse.Games.Cooking;

/// <summary>All clips of a guest, grouped by when they are played.</summary>
internal sealed class GuestAnimations(CafeId guest, GuestMotionStyle its)
{
    public Clip[] Rests { get; } = GuestIdleAnimations.All(its);

    public Clip Opens { get; } = GuestMouthAnimations.Opens(its);

    public Clip Waits { get; } = GuestMouthAnimations.Waits(its);

    public Clip Closes { get; } = GuestMouthAnimations.Closes(its);

    public Clip[] Meals { get; } = GuestMealAnimations.All(its);

    /// <summary>Clips for the reactions to certain meals.</summary>
    public Clip[] Faces { get; } = [GuestDanceAnimations.Of(guest, its), .. GuestTasteAnimations.Faces(its)];

    /// <summary>Clips for the joy after any meal.</summary>
    public Clip[] Joys { get; } = GuestTasteAnimations.Joys(its);

    public Clip[] Reactions { get; } = GuestReactionAnimations.All(its);

    public Clip[] Pastimes { get; } = GuestGestureAnimations.All(its);

    /// <summary>What a dish asks for.</summary>
    public Clip[] Feeding => [Opens, .. Meals];

    /// <summary>What may follow a meal. Who gets what it wished for is as glad as all others.</summary>
    public Clip[] Verdicts => [.. Faces, .. Reactions.Where(static clip => clip.Name == GuestActions.Happy), .. Joys];

    /// <summary>What a guest who rests can be asked for, the most urgent first.</summary>
    public Clip[] Asked => [.. Feeding, .. Faces, .. Joys, .. Reactions, .. Pastimes];

    /// <summary>What closes an open mouth: the dish is gone, or a finger wants an answer.</summary>
    public Clip[] EndsWaiting =>
        [Closes, .. Asked.Where(static clip => GuestActions.TriggerOf(clip.Name) is GuestActions.Click or GuestActions.Sad)];
}
