namespace Playhouse.Games.Vehicles;

/// <summary>Takes a picture of what the camera sees, and slides it in on a card. Its flash and its veil also hide a quick change.</summary>
public sealed class Photograph : PhotoScreen<Photograph>
{
    /// <summary>The color into which the one behind the card turns while the picture is shown.</summary>
    internal Color _bgEndColor = Color.White;

    private const float VeilUp = 0.35f;
    private const float VeilDown = 0.55f;
    private const float SlideOut = 0.5f;

    /// <summary>What changes behind the picture settles before it leaves.</summary>
    private const float Settles = 1;

    private Tween? _backlayerChanges;

    /// <summary>Takes a picture and shows it. It stays on the screen.</summary>
    /// <param name="delay">Seconds until it is taken.</param>
    /// <param name="hold">Seconds in which the color behind it changes.</param>
    public void ShowPhoto(float delay, float hold)
    {
        _onShowEvent.Raise();
        this.Timeout(delay, () =>
        {
            TakePicture();
            Bring(hold);
        });
    }

    public void HidePhoto(float delay, Action? onComplete = null) => this.Timeout(delay, () => TakeAway().OnDone(() =>
    {
        End();
        onComplete?.Invoke();
    }));

    /// <summary>Shows the picture, holds it and takes it away.</summary>
    /// <param name="onBackground">Runs while the picture still hides what is behind it.</param>
    public void TakePhoto(float delay, float hold, Action? onBackground = null) => StartCoroutine(ShowAndHide(delay, hold, onBackground));

    /// <summary>Covers the screen with a color for a moment, gentler than a flash.</summary>
    /// <param name="action">Runs while nothing but the color is seen.</param>
    public void Veil(Color color, Action action) => Cover(color, VeilUp, VeilDown, action);

    private IEnumerator<Wait> ShowAndHide(float delay, float hold, Action? onBackground)
    {
        yield return Wait.Seconds(delay);
        TakePicture();
        yield return Wait.Seconds(FlashUp + FlashDown);
        Bring(hold);
        yield return Wait.Seconds(hold);
        onBackground?.Invoke();
        yield return Wait.Seconds(Settles);
        TakeAway();
        yield return Wait.Seconds(SlideOut);
        End();
    }

    private void Bring(float hold)
    {
        _backlayerChanges?.Kill();
        _backlayerChanges = BringCard().OnDone(() => _backlayerChanges = _backlayer.ColorTo(_bgEndColor, hold));
    }

    private Tween TakeAway()
    {
        SlideCard(Way, SlideOut);
        _backlayerChanges?.Kill();
        return _backlayer.FadeTo(0, SlideOut);
    }

    /// <summary>Hides the picture that has left, and runs once what was to follow it.</summary>
    private void End()
    {
        _photo.SceneObject.Active = _backlayer.SceneObject.Active = false;
        var onOut = OnOut;
        OnOut = null;
        onOut?.Invoke();
    }
}
