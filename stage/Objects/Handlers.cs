namespace Stage;

/// <summary>Calls the components of an object that have a handler, whatever those do to the object meanwhile.</summary>
internal static class Handlers
{
    /// <summary>An inactive or destroyed object hears nothing.</summary>
    /// <param name="search">Whether components that are switched off hear it too.</param>
    public static void Tell<THandler, TNews>(
        Host host, SceneObject? whom, TNews news, Action<THandler, TNews> call, Search search) where THandler : class
    {
        if (whom is not { ActiveInTree: true } || !whom.TryGet<THandler>(out _))
            return;
        var components = host.Lifecycle.TakeList();
        components.AddRange(whom.ComponentList);
        foreach (var component in components)
        {
            if (component is not THandler handler || component.IsGone || !whom.ActiveInTree
                || (search == Search.Active && !component.Enabled))
                continue;
            try
            {
                call(handler, news);
            }
            catch (Exception error)
            {
                host.Log.Failed(component, "On" + typeof(THandler).Name[1..], error);
            }
        }
        host.Lifecycle.GiveBack(components);
    }
}
