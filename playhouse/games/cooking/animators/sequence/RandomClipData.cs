namespace Playhouse.Games.Cooking;

/// <summary>Clips of which a state plays another one each time.</summary>
public sealed record RandomClipData(string StateName, Clip[] Clips);
