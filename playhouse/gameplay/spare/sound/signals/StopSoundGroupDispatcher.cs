namespace Playhouse.Gameplay;

/// <summary>Lets a scene's events stop the sounds of a group.</summary>
public sealed class StopSoundGroupDispatcher : Component
{
    internal string _groupId = "";

    public void StopSound() =>
        Bus.GetChannel<SoundPlayersChannel>().GetSignal<SoundPlayersChannel.StopSoundGroupSignal>().Dispatch(_groupId);
}
