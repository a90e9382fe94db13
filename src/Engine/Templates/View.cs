using System.Reflection;

namespace Engine;

/// <summary>A method that builds a template or fills a scene, looked up by its token when it is first needed.</summary>
sealed class View(Module module, int token)
{
    MethodInvoker? method;
    ConstructorInvoker? component;

    public SceneObject Build()
    {
        Prepare();
        return (SceneObject)(component == null ? method!.Invoke(null) : method!.Invoke(null, component.Invoke()))!;
    }

    public void Fill(Scene scene)
    {
        Prepare();
        method!.Invoke(null, scene);
    }

    void Prepare()
    {
        if (method != null)
            return;
        var found = (MethodInfo)module.ResolveMethod(token)!;
        if (found.GetParameters() is [{ ParameterType: var type }] && type != typeof(Scene))
            component = ConstructorInvoker.Create(type.GetConstructor(Type.EmptyTypes)
                ?? throw new InvalidOperationException($"{type.Name} needs a constructor without parameters"));
        method = MethodInvoker.Create(found);
    }
}
