using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Gives the hint that is due to a child who rests or keeps trying in vain, but not over a photo.</summary>
internal sealed class RoomHints : ClothHints<DressingEvents, ActivatedDressingTutorial>
{
    private const float RestSeconds = 5;

    internal ActivatedDressingTutorial _hint = null!;

    private PhotoSession _photos = null!;

    public RoomHints() => _newcomerPause = RestSeconds;

    /// <param name="hints">Knows which one is due.</param>
    /// <param name="rings">The room's clothes.</param>
    public static void AddTo(SceneObject room, IDressingTutorialContainer hints, params ClothRing<DressingEvents>[] rings)
    {
        var due = new ActivatedDressingTutorial { _dressingTutorialContainer = hints, _filterBehaviour = room.Add(new DefaultFilter()) };
        room.Add("Room's hints", due, new RoomHints { _hint = due, _rings = rings });
    }

    protected override void OnStart()
    {
        base.OnStart();
        _photos = Scenes.Find<PhotoSession>()!;
        ListenUntilDestroyed(_photos._closed, ReportActivity);
    }

    protected override ActivatedDressingTutorial? NextTarget() =>
        !_photos.IsShown && HasTimeFor((_hint.Shown as DressingClothTutorial)?._scroll) ? _hint : null;

    protected override void Show(ActivatedDressingTutorial hint) => hint.TryShowActivatedTutorial();

    protected override void Hide() => _hint.HideActivatedTutorial();
}
