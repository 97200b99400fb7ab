namespace Playhouse.Gameplay;

/// <summary>Tells an index that its randomizer chose, such as to a <see cref="MultiInvokeAction"/>.</summary>
public sealed class RandomIndexDispatcher : Component, IAction
{
    internal IRandomizer _randomizer = null!;
    internal readonly SceneEvent<int> _randomInvoked = new();

    public void DoAction() => _randomInvoked.Raise(_randomizer.GetIndex());
}
