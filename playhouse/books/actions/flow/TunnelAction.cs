namespace Playhouse.Books;

/// <summary>Makes two exits of one entry: all that "Start" sets off comes before "Complete".</summary>
public sealed class TunnelAction : BaseAction
{
    public override void Start()
    {
        base.Start();
        Complete();
    }
}
