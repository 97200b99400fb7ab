using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The rails around a ride, with their trolleys.</summary>
public sealed class AttractionRails : NightModeSkin
{
    private const string RailsTag = "1";

    private static readonly NameId _riding = "Riding";

    internal Animator? _animator;

    /// <summary>The pictures of the trolleys.</summary>
    internal SpriteRenderer[] _sprites = [];
    internal Color _colorDayTrolley = Color.White;
    internal Color _colorNightTrolley;

    public Attraction Attraction { get; set; } = null!;

    /// <param name="isNext">Only while the ride is still on its way to the middle, and not once it is there.</param>
    public void StartAnimation(bool isNext)
    {
        if (Attraction.isInFocus == isNext || _animator is not { Enabled: false })
            return;
        _animator.Enabled = true;
        _animator.PlayFrom(_riding, 0);
    }

    public void StopAnimation()
    {
        TweenUI.Stop(this, RailsTag);
        if (_animator == null)
            NDebug.LogError("Animataor is null", Attraction.SceneObject.Name);
        else
            _animator.Enabled = false;
    }

    public override void ChangeSkinByMode(NightModeController.Mode mode)
    {
        foreach (var trolley in _sprites)
            trolley.Color = mode == NightModeController.Mode.night ? _colorNightTrolley : _colorDayTrolley;
    }
}
