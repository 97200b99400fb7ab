using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>A spoiled potion. Its clip calls these operations.</summary>
public sealed class PotionsWrongPotion : Component
{
    internal ScreenInternalID _potionsScreen;
    internal readonly SceneEvent _wrongPotionShake = new();

    // Whoever hides it has reset the game: the next potion may have been picked already.
    protected override void OnDisable() => CancelDelays();

    public void PlayWrongPotionsSound() => _wrongPotionShake.Raise();

    /// <summary>The child may choose anew.</summary>
    public void OnAnimationcomplete()
    {
        Signals.Get<StopTheGameSignal>().Dispatch();
        _potionsScreen.Show();
        Delay(DisableWrongPotion, 0.2f);
    }

    public void DisableWrongPotion()
    {
        Signals.Get<PotionsResetTheGameSignal>().Dispatch();
        SceneObject.Active = false;
    }
}
