namespace Playhouse.Games.Planes;

/// <summary>A part of a jelly monster. The parts know only their mediator.</summary>
public abstract class JellyMonsterBehaviour : Component
{
    private protected JellyMonsterMediator? Mediator => SceneObject.GetAbove<JellyMonsterMediator>() ?? JellyMonsterMediator.Instance;

    protected void Send(JellyMonsterAction action) => Mediator?.PerformAction(action);
}
