namespace Playhouse.Gameplay;

/// <summary>Holds back the replay button, and what else would draw the eye, until the celebration's clip calls for them.</summary>
internal sealed class SwitchSceneComplete : Component
{
    internal SceneObject? resetButton;
    internal SceneObject[] secondaryEffects = [];

    protected override void OnEnable()
    {
        resetButton?.Active = false;
        foreach (var effect in secondaryEffects)
            effect.Active = false;
    }

    public void ActivateButton()
    {
        resetButton?.Active = true;
        foreach (var effect in secondaryEffects)
            effect.Active = true;
    }
}
