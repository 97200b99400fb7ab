namespace Playhouse.Games.MagicSchool;

/// <summary>The screen on which the child picks a wand to draw.</summary>
public sealed class MagicWandsScreen : ChoiceScreen;
