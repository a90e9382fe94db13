namespace Game;

/// <summary>Its object is for test devices only.</summary>
public sealed class DisableOnNonCompanyDevice : Component
{
    protected override void OnCreated()
    {
        if (!CompanyDevices.CompanyDevice())
            Object.Active = false;
    }
}
