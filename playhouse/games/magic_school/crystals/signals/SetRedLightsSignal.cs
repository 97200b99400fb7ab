namespace Playhouse.Games.MagicSchool;

/// <summary>Whether a term was found wrong at the judgment. Terms are counted from 1.</summary>
public sealed class SetRedLightsSignal : ASignal<int, bool>;
