namespace Playhouse.Games.MagicSchool;

/// <summary>The hand may soon show what to do with this fruit.</summary>
public sealed class PotionsShowTutorialSignal : ASignal<Transform>;
