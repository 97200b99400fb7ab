namespace Stage;

/// <summary>Applies all constraints, in the order in which they were switched on.</summary>
internal sealed class ConstraintRunner(Host host)
{
    private readonly List<Constraint> _constraints = [];

    public void Add(Constraint constraint) => _constraints.Add(constraint);

    public void Remove(Constraint constraint) => _constraints.Remove(constraint);

    public void Apply()
    {
        for (var i = 0; i < _constraints.Count; i++)
            _constraints[i].Apply(host.Clock.FrameCount);
    }
}
