namespace Playhouse.Books;

/// <summary>Opens a book anew in another language, at the page to which the reader has turned, behind the white of a fade.</summary>
internal sealed class LanguageChange(Player player)
{
    /// <summary>The book opens for the same reader: what was chosen stays, and the page comes unseen, below the white.</summary>
    public bool IsReopening { get; private set; }

    public void Begin(string language, Scene scene, int page, Action? onComplete)
    {
        var (id, folder, reading) = (player.projectId!, player.path!, player.state!);
        player.locale = language;
        ChangeLocaleAction.Locale = null;
        reading["current-page-index"] = page;
        // Not the pages alone: some may exist only in the new language.
        reading["pages"] = player.project.scenes.Where(s => s.isEnabled).Select(s => (object?)s.id).ToList();
        var fade = player.sceneSwitch.GetEffect<ScreenFadeEffect>();
        fade.newScene = scene;
        player.busy = true;
        fade.PreProcess(() => fade.Process(() =>
        {
            player.busy = false;
            player.Unload(() =>
            {
                IsReopening = true;
                player.Load(id, folder, Uncover, GiveUp, reading);
            });
        }));

        void GiveUp(RedactorPlayerError error)
        {
            IsReopening = false;
            fade.PostProcess(player.playerStoreBinding.SwitchBackToStore);
        }

        void Uncover()
        {
            IsReopening = false;
            player.busy = true;
            fade.PostProcess(() =>
            {
                player.busy = false;
                onComplete?.Invoke();
            });
        }
    }
}
