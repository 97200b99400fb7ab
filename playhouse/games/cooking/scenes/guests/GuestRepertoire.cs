namespace Playhouse.Games.Cooking;

/// <summary>All movements of a guest, by when they are played.</summary>
internal sealed class GuestRepertoire(CafeId guest, GuestTemper its)
{
    public Clip[] Rests { get; } = RestMoves.All(its);

    public Clip Opens { get; } = MouthMoves.Opens(its);

    public Clip Waits { get; } = MouthMoves.Waits(its);

    public Clip Closes { get; } = MouthMoves.Closes(its);

    public Clip[] Meals { get; } = MealMoves.All(its);

    /// <summary>After certain meals.</summary>
    public Clip[] Faces { get; } = [DanceMoves.Of(guest, its), .. TasteMoves.Faces(its)];

    /// <summary>After any meal.</summary>
    public Clip[] Joys { get; } = TasteMoves.Joys(its);

    public Clip[] Answers { get; } = AnswerMoves.All(its);

    public Clip[] Pastimes { get; } = PastimeMoves.All(its);

    /// <summary>What a dish asks for.</summary>
    public Clip[] Feeding => [Opens, .. Meals];

    /// <summary>What may follow a meal. Who gets what it wished for is as glad as all others.</summary>
    public Clip[] Verdicts => [.. Faces, .. Answers.Where(static clip => clip.Name == GuestMove.Happy), .. Joys];

    /// <summary>What a guest who rests can be asked for, the most urgent first.</summary>
    public Clip[] Asked => [.. Feeding, .. Faces, .. Joys, .. Answers, .. Pastimes];

    /// <summary>What closes an open mouth: the dish is gone, or a finger wants an answer.</summary>
    public Clip[] EndsWaiting =>
        [Closes, .. Asked.Where(static clip => GuestMove.TriggerOf(clip.Name) is GuestMove.Click or GuestMove.Sad)];
}
