namespace Playhouse.Gameplay;

/// <summary>How a label looks in one language.</summary>
/// <param name="font">Empty leaves it as it is.</param>
/// <param name="size">0 leaves it as it is.</param>
public sealed record LangText(string code, string font = "", int size = 0);
