using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>The spoiled potion. The clip that plays on its object calls it.</summary>
public sealed class WrongPotion : Component
{
    /// <summary>The screen on which the next potion is picked.</summary>
    internal ScreenInternalID _roundPotionsScreen;
    internal readonly SceneEvent _onPotionsWrong = new();

    public void PlayWrongPotionsSound() => _onPotionsWrong.Raise();

    public void OnAnimationcomplete()
    {
        _roundPotionsScreen.Show();
        Signals.Get<StopCrystalsGameSignal>().Dispatch();
        SceneObject.Active = false;
    }
}
