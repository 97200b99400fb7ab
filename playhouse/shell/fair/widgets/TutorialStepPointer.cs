namespace Playhouse.Shell;

/// <summary>Shows a finger from one step of the fair's tutorial to the next.</summary>
public sealed class TutorialStepPointer : Component
{
    /// <summary>Hidden in the scene.</summary>
    internal SceneObject? finger;

    /// <summary>Once this step is complete, the finger shows the next one.</summary>
    internal int prevStep;

    protected override void OnEnable() => UserPreferences.Instance.onTutorialStepComplete += OnStepComplete;

    protected override void OnStart() => OnStepComplete(UserPreferences.Instance.TutorialStepsComplete);

    protected override void OnDisable() => UserPreferences.Instance.onTutorialStepComplete -= OnStepComplete;

    public void OnStepComplete(int step)
    {
        if (step == prevStep)
            finger?.Active = true;
        else if (step == prevStep + 1)
            finger?.Active = false;
    }
}
