namespace Playhouse.Shell;

/// <summary>The penguin's ride, which opens his book at once.</summary>
public sealed class RuzzikAttraction : Attraction
{
    protected override void OnStart() => PlayerManager.IsRuzzik = false;

    public override void OnClick()
    {
        UserPreferences.Instance.TutorialStepsComplete = FairTutorialSteps.Opened;
        if (store is { ProductsList: [var book, ..] })
        {
            PlayerManager.IsRuzzik = true;
            book.OpenBook();
        }
        base.OnClick();
    }
}
