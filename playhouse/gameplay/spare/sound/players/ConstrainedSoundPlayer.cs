namespace Playhouse.Gameplay;

/// <summary>A sound player whose sounds can come from another object.</summary>
public class ConstrainedSoundPlayer : SoundPlayer
{
    /// <summary>From now on its sounds move with this one.</summary>
    public void SetConstrain(Transform parent) => Follow(parent).Forget();

    private async Task Follow(Transform parent)
    {
        if (await GetsReady())
            Source.Transform.SetParent(parent);
    }
}
