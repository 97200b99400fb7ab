namespace Playhouse.Games.Garage;

/// <summary>Music and placed sounds fade out (true) or come back, within so many seconds.</summary>
public sealed class FadeAllSoundsSignal : ASignal<bool, float>;
