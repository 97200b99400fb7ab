namespace Playhouse.Games.Dressing;

/// <summary>
/// Has a hint for each kind of clothes, in a new order in each dressing room. One is due until the child has put on something of its
/// kind, then the next.
/// </summary>
public sealed class DressingClothTutorialContainer : Component, IDressingTutorialContainer
{
    private const int DefaultIndex = 0;

    internal readonly List<DressingClothTutorial> _dressingTutorials = [];

    private int _index = DefaultIndex;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SuccessClothSignal>(), Advance);

    protected override void OnStart() => Chance.Shuffle(_dressingTutorials);

    public IDressingTutorial GetDressingTutorial() => _dressingTutorials[_index];

    private void Advance(ClothType type)
    {
        if (type != _dressingTutorials[_index].ClothType)
            return;
        if (++_index == _dressingTutorials.Count)
            _index = DefaultIndex;
    }
}
