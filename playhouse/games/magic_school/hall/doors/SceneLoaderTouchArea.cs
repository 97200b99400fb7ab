namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps a door shut while the hand shows for the first time how the raccoon is fed.</summary>
public sealed class SceneLoaderTouchArea : Component
{
    internal Collider _collider = null!;

    protected override void OnStart()
    {
        if (!GameDataPrefs.HasShownElementHint)
            ListenUntilDestroyed(Signals.Get<SceneLoaderToggleSignal>(), ToggleCollider);
    }

    public void ToggleCollider(bool state) => _collider.Enabled = state;
}
