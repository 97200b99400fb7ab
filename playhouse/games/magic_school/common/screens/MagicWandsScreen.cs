namespace Playhouse.Games.MagicSchool;

/// <summary>Which wand is to be drawn?</summary>
public sealed class MagicWandsScreen : ChoiceScreen;
