namespace Playhouse.Gameplay;

/// <summary>Reports the chosen answer to the task, with what it touches.</summary>
public sealed class CollidedIdentifierActionsObserver : Component, IActionsObserver
{
    internal IVisualizationProvider _provider = null!;

    private ITaskAction? _action;
    private IObjectIdentifier? _collided;

    protected override void OnEnable() => ListenUntilDisabled(Touched, CacheCollidedIdentifier);

    private static QuizChannel.CacheIdentifierSignal Touched =>
        Bus.GetChannel<QuizChannel>().GetSignal<QuizChannel.CacheIdentifierSignal>();

    public void CacheCollidedIdentifier(IObjectIdentifier? identifier) => _collided = identifier;

    public void SetAction(ITaskAction action) => _action = action;

    /// <param name="id">The id of the answer's object.</param>
    public void CheckAction(int id) =>
        _action?.DoAction(new CollidedIdentifierPair(id, _provider.GetIdentifiersByVisualId(id), [.. _collided?.Identifiers ?? []]));
}
