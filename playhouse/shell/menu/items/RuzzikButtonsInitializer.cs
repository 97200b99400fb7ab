namespace Playhouse.Shell;

/// <summary>Lets the buttons of an island be those of the penguin's book on it, which may come late, and anew.</summary>
public sealed class RuzzikButtonsInitializer : Component
{
    public void Take(RuzzikMainMenuGame book)
    {
        if (Get<GameItemSpriteButtons>() is not { } buttons)
            return;
        buttons.SetDownloadObject(book.allowDownloadGo);
        buttons.SetDownloadAdditive(book.DownloadAdditive);
    }
}
