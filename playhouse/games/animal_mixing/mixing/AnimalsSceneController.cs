/*
 * Runs one play of a sorting game as a chain of callbacks and timed steps. TakeComponentProperties
 * has to fill the stacks first, since PlayScene previews their parts. The end of the preview
 * schedules the first turn, and from then on PastedObjects drives the play: enough landings bring
 * either the next turn or the end. Each stack keeps its full set in DragAnimals and what is still
 * to be offered in ListAnimalsStack, which shrinks by one part per turn.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>Shows all animals for a moment, then offers one part of each stack, turn by turn, until all are back in their places.</summary>
internal sealed class AnimalsSceneController : SceneController
{
    /// <summary>The stacks, each with as many things as the others.</summary>
    internal StackAnimals[] _stackAnimals = [];
    internal SoundClip _music = null!;
    internal bool _useCloud;

    /// <summary>Seconds at the start of a play for which the picture is veiled: they don't count for the preview.</summary>
    internal float _veiledTime;
    internal readonly SceneEvent PreviewBegun = new();
    internal readonly SceneEvent PreviewEnded = new();
    internal readonly SceneEvent TurnOffered = new();
    internal readonly SceneEvent GameCompleted = new();

    private const float RacconEnableDelayDuration = 2;
    private const float HeroesShowDelayDuration = 0.6f;
    /// <summary>
    /// A turn is over at the landing after this many, the third, which fits turns of three parts,
    /// one from each of three stacks.
    /// </summary>
    private const int MinAnimalsInQueue = 2;

    private readonly List<DragAnimal> _listAnimals = [];
    private bool _isInitialized;
    private int _pastedObjects;
    /// <summary>
    /// The step that is waiting, either the first turn or the completion; ResetScene kills it so
    /// that it can't run into a stopped play.
    /// </summary>
    private Tween? _nextStep;

    private static PositionSpawnObjects Circles => PositionSpawnObjects.instance!;

    private static AnimalsSoundController Sounds => AnimalsSoundController.instance!;

    public override void TakeComponentProperties()
    {
        foreach (var stack in _stackAnimals)
            AssignAnimals(stack);
    }

    public override void PlayScene()
    {
        Circles.StartAnimate();
        Sounds.PlayMusic(_music);
        _isInitialized = false;
        if (_useCloud)
            MoveCloud.instance!.FirstMove();
        else
            MoveCloud.instance?.SceneObject.Active = false;
        for (var id = 0; id < _stackAnimals.Length; id++)
            StartPlayAnimation(id);
        Sounds.PlaySoundWithDelay();
        PreviewBegun.Raise();
    }

    public override void ResetScene()
    {
        _nextStep?.Kill();
        foreach (var stack in _stackAnimals)
            stack.ListAnimalsStack.Clear();
    }

    public void StartPlayAnimation(int id)
    {
        var parts = _stackAnimals[id].DragAnimals;
        // Only the last part of a stack reports the end, so EndPreview runs once per stack rather
        // than once per part.
        foreach (var part in parts)
            part.ShowAnimalPreview(part == parts[^1] ? EndPreview : null);
    }

    public void SetToList()
    {
        // Copies, because drawing removes parts and the full sets are needed for the next play.
        foreach (var stack in _stackAnimals)
            stack.ListAnimalsStack = [.. stack.DragAnimals];
    }

    public bool IsEmpty(int id) => _stackAnimals[id].ListAnimalsStack.Count == 0;

    public void PastedObjects()
    {
        if (++_pastedObjects <= MinAnimalsInQueue)
            return;
        // The first stack speaks for all: they start equally long and lose one part each per turn.
        if (IsEmpty(0))
        {
            Schedule(GameCompleted.Raise, RacconEnableDelayDuration);
            Circles.StopAnimate();
            return;
        }
        // Counted anew only afterwards: a count of 0 marks the first turn.
        OfferTurn();
        _pastedObjects = 0;
    }

    private void AssignAnimals(StackAnimals stack)
    {
        stack.DragAnimals = [.. stack.animalsContainer.SceneObject.GetAllBelow<DragAnimal>(Search.All)];
        foreach (var part in stack.DragAnimals)
            part.SetObjectController(this);
        Sounds.audioSources.AddRange(stack.DragAnimals[0]._animalsClips);
    }

    private void EndPreview()
    {
        // The first stack to finish starts the play; the reports of the others are ignored.
        if (_isInitialized)
            return;
        _isInitialized = true;
        Schedule(OfferFirstTurn, HeroesShowDelayDuration);
        PreviewEnded.Raise();
    }

    private void Schedule(Action step, float seconds) => _nextStep = Tweens.Call(seconds, step).InRealTime().BoundTo(this);

    private void OfferFirstTurn()
    {
        SetToList();
        foreach (var part in _stackAnimals.SelectMany(stack => stack.ListAnimalsStack))
            part.SceneObject.Active = false;
        // Must be 0 before the offer, as GenerateObject reads it to tell the parts that this is
        // the first turn.
        _pastedObjects = 0;
        OfferTurn();
    }

    private void OfferTurn()
    {
        FillList();
        GenerateObject();
        TurnOffered.Raise();
    }

    private void FillList()
    {
        foreach (var stack in _stackAnimals)
            _listAnimals.Add(Draw(stack.ListAnimalsStack));
    }

    private void GenerateObject()
    {
        // Drawing at random again decides which stack's part goes to which circle, and leaves the
        // list empty for the next turn.
        for (var i = 0; i < _stackAnimals.Length; i++)
            Draw(_listAnimals).ActivateObjectToDrag(Circles.animateCircles[i].Transform.Position, isFirst: _pastedObjects == 0);
    }

    private static DragAnimal Draw(List<DragAnimal> parts)
    {
        var part = Chance.Pick(parts);
        parts.Remove(part);
        return part;
    }
}
