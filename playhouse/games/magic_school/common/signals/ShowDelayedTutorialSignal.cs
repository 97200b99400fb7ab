namespace Playhouse.Games.MagicSchool;

/// <summary>A hint is due after so many seconds.</summary>
public sealed class ShowDelayedTutorialSignal : ASignal<float>;
