namespace Playhouse.Shell;

/// <summary>The penguin's ride, which opens his book at once.</summary>
public sealed class RuzzikAttraction : Attraction
{
    /// <summary>Of the fair's tutorial: the book was opened.</summary>
    private const int OpenedStep = 2;

    protected override void OnStart() => PlayerManager.IsRuzzik = false;

    public override void OnClick()
    {
        UserPreferences.Instance.TutorialStepsComplete = OpenedStep;
        if (store is { ProductsList: [var book, ..] })
        {
            PlayerManager.IsRuzzik = true;
            book.OpenBook();
        }
        base.OnClick();
    }
}
