using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds the methods that carry a <see cref="TemplateAttribute"/> or <see cref="SceneAttribute"/> in the assembly's metadata alone: no type is loaded for it.</summary>
static class MarkedMethods
{
    public static unsafe void Read(Assembly assembly, Action<string, View> template, Action<string, View> scene)
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return;
        var metadata = new MetadataReader(start, length);
        var actions = new Dictionary<int, Action<string, View>?>();
        foreach (var handle in metadata.CustomAttributes)
        {
            var mark = metadata.GetCustomAttribute(handle);
            if (mark.Parent.Kind != HandleKind.MethodDefinition)
                continue;
            var constructor = MetadataTokens.GetToken(mark.Constructor);
            if (!actions.TryGetValue(constructor, out var found))
                actions[constructor] = found = TypeName(metadata, mark.Constructor) switch
                {
                    nameof(TemplateAttribute) => template,
                    nameof(SceneAttribute) => scene,
                    _ => null,
                };
            if (found == null)
                continue;
            var value = metadata.GetBlobReader(mark.Value);
            value.ReadUInt16();
            found(value.ReadSerializedString()!, new(assembly.ManifestModule, MetadataTokens.GetToken(mark.Parent)));
        }
    }

    static string? TypeName(MetadataReader metadata, EntityHandle constructor) =>
        constructor.Kind == HandleKind.MemberReference
        && metadata.GetMemberReference((MemberReferenceHandle)constructor).Parent is { Kind: HandleKind.TypeReference } type
            ? metadata.GetString(metadata.GetTypeReference((TypeReferenceHandle)type).Name) : null;
}
