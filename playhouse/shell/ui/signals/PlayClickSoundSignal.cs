namespace Playhouse.Shell;

/// <summary>Asks whoever has the click of the present game to play it.</summary>
public sealed class PlayClickSoundSignal : ASignal;
