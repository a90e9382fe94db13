using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds the methods that carry an attribute with one text, in the assembly's metadata alone: no type is loaded for it.</summary>
static class MarkedMethods
{
    public static unsafe List<(string Text, View Method)> Find(Assembly assembly, Type attribute)
    {
        var found = new List<(string, View)>();
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return found;
        var metadata = new MetadataReader(start, length);
        var constructors = metadata.MemberReferences.Where(member => IsOf(metadata, member, attribute.Name)).Select(member => (EntityHandle)member).ToArray();
        foreach (var handle in metadata.CustomAttributes)
        {
            var mark = metadata.GetCustomAttribute(handle);
            if (Array.IndexOf(constructors, mark.Constructor) < 0)
                continue;
            var value = metadata.GetBlobReader(mark.Value);
            value.ReadUInt16();
            found.Add((value.ReadSerializedString()!, new(assembly.ManifestModule, MetadataTokens.GetToken(mark.Parent))));
        }
        return found;
    }

    static bool IsOf(MetadataReader metadata, MemberReferenceHandle member, string attribute) =>
        metadata.GetMemberReference(member).Parent is { Kind: HandleKind.TypeReference } type
        && metadata.StringComparer.Equals(metadata.GetTypeReference((TypeReferenceHandle)type).Name, attribute);
}
