namespace Playhouse.Games.MagicSchool;

/// <summary>A wand was picked: three shapes are to be traced, each in its own colors.</summary>
public sealed class StartDrawingGameSignal : ASignal<ColorSet[]>;
