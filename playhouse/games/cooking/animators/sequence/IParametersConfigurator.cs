namespace Playhouse.Games.Cooking;

/// <summary>Sets parameters so that a transition is taken.</summary>
public interface IParametersConfigurator
{
    void SetParameters(List<AnimatorCondition> conditions, AnimatorParametersContainer container);

    bool HasParameter(string? parameterName, AnimatorParametersContainer container);
}
