using Playhouse.Gameplay;
using Stage;

namespace Director;

/// <summary>
/// All on active objects that tells a child something. It looks thirty times a second, so one walk through the scenes gathers what would
/// else take one for each kind.
/// </summary>
internal sealed class Surroundings
{
    public List<Component> All { get; } = [];

    public List<HintHand> Hands { get; } = [];

    /// <summary>Pictures of a hand, whoever shows them.</summary>
    public List<Renderer> HandPictures { get; } = [];

    public List<Celebration> Celebrations { get; } = [];

    public List<ProgressReporter> Games { get; } = [];

    public List<SoundSource> Sounds { get; } = [];

    public static Surroundings Now()
    {
        var surroundings = new Surroundings();
        surroundings.Look();
        return surroundings;
    }

    /// <summary>Forgets what was there before.</summary>
    public void Look()
    {
        All.Clear();
        Hands.Clear();
        HandPictures.Clear();
        Celebrations.Clear();
        Games.Clear();
        Sounds.Clear();
        foreach (var scene in Host.Current.Scenes.All)
            scene.Root.CollectBelow(All, Search.Active);
        foreach (var part in All)
            Notice(part);
    }

    private void Notice(Component part)
    {
        switch (part)
        {
            case HintHand hand:
                Hands.Add(hand);
                break;
            case Renderer { SceneObject.Name: ShownHand.Up or ShownHand.Down } picture:
                HandPictures.Add(picture);
                break;
            case Celebration celebration:
                Celebrations.Add(celebration);
                break;
            case ProgressReporter game:
                Games.Add(game);
                break;
            case SoundSource sound:
                Sounds.Add(sound);
                break;
        }
    }
}
