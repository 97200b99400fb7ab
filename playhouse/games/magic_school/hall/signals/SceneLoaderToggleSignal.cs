namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the doors lead anywhere, until the child has fed the raccoon for the first time.</summary>
public sealed class SceneLoaderToggleSignal : ASignal<bool>;
